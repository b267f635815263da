/*
 * Checks how meshes get their materials and how cameras choose layers and targets. The models come
 * from Models.Know, which the constructor calls before a test makes a mesh; material and layout
 * files are written to a temporary folder that Dispose removes.
 */
using System.Numerics;
using Engine;
using Xunit;

namespace Unit;

public sealed class PictureTests : FreshWorld
{
    readonly string folder = Directory.CreateTempSubdirectory().FullName;

    public PictureTests()
    {
        Models.Know();
    }

    public override void Dispose()
    {
        base.Dispose();
        Directory.Delete(folder, true);
    }

    static Mesh Show(string model) => (Mesh)new Node(model).Add(new Mesh { Model = model });

    /// <summary>
    /// The colour is set on the shared material before two takes its own, so finding it there shows
    /// that the values are carried over. The keyword added afterwards must not reach the shared
    /// one, and a second call gives the same material and not another copy.
    /// </summary>
    [Fact]
    public void Things_of_a_model_share_a_material_until_one_takes_its_own()
    {
        Mesh one = Show("doll"), two = Show("doll"), other = Show("cup");
        Assert.Same(one.Material, two.Material);
        Assert.NotSame(one.Material, other.Material);

        one.Material.Values["_Color"] = Vector4.One;
        var own = two.OwnMaterial();
        own.Keywords.Add("GRAY_ON");
        Assert.Same(own, two.OwnMaterial());
        Assert.Equal((Vector4.One, "doll"), (own.Value("_Color"), own.Name));
        Assert.Empty(one.Material.Keywords);
    }

    [Fact]
    public void Layouts_choose_materials_layers_and_the_pictures_of_cameras()
    {
        File.WriteAllText(folder + "/Arm_PBR.material", "shader Hologram\nkeywords GRAY_OFF METALLIC_ON\n_Color .5 .25 1 1\n_MainTexInt 2");
        File.WriteAllText(folder + "/rig.xml", """
            <node>
              <node name="eye"><Camera except="Weapon"/></node>
              <node name="scope"><Camera only="Weapon Default" target="lens"/></node>
              <node name="arm" layer="Weapon"><Mesh model="doll" material="Arm_PBR" shows="lens"/></node>
            </node>
            """);
        // Both files must be there before the folder is added and the layout loaded, because the
        // layout names the material.
        Resources.AddFolder(folder);
        var rig = Resources.Load<Node>("rig")!.Instantiate();
        var arm = rig.Find("arm")!;
        Camera eye = rig.Find("eye")!.Get<Camera>()!, scope = rig.Find("scope")!.Get<Camera>()!;
        var mesh = arm.Get<Mesh>()!;

        // Shifts bind tighter than & and |, so this asks for the bit of the arm's layer in the
        // first mask, and for that bit plus bit 0, the Default layer, in the second.
        Assert.Equal((0, 1 << arm.Layer | 1), (eye.Mask & 1 << arm.Layer, scope.Mask));
        Assert.Same(scope.Target, mesh.Shows);
        Assert.Equal(("Arm_PBR", "Hologram", 2), (mesh.Material.Name, mesh.Material.Shader, mesh.Material.Keywords.Count));
        // A value written as a single number fills all four components: 2 becomes (2, 2, 2, 2).
        Assert.Equal((new Vector4(.5f, .25f, 1, 1), new Vector4(2)), (mesh.Material.Value("_Color"), mesh.Material.Value("_MainTexInt")));
    }
}
