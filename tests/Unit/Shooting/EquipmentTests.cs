using Engine;
using Xunit;

namespace Unit;

public sealed class EquipmentTests : FreshWorld
{
    public EquipmentTests() => Content.Open();
    [Theory]
    [InlineData("Arrow_PBR", Material_Feature.PBR, "Arrow_PBR")]
    [InlineData("Arrow_PBR", Material_Feature.MOBILEDIFF, "Arrow_MOBILEDIFF")]
    [InlineData("Arrow_MOBILESPEC", Material_Feature.PBR, "Arrow_PBR")]
    [InlineData("Bow_PBR", Material_Feature.MOBILEDIFF, "Bow_PBR")]         // nobody has made another one
    [InlineData("Arrow_PBR_2", Material_Feature.MOBILEDIFF, "Arrow_PBR_2")]     // nobody knows what this one is for
    public void EquipmentHasTheMaterialThatSuitsTheMachine(string authored, Material_Feature machine, string expected)
    {
        var part = new Node("part");
        part.Add(new Mesh { Model = "dart", Material = new() { Name = authored } });
        var gather = part.Add<RendererGather>();
        gather.Fit_Renderer = part.Get<Mesh>();
        gather.ApplyMaterial(machine);
        Assert.Equal(expected, gather.Fit_Renderer!.Material.Name);
    }
}
