/*
 * Checks that a target's shadow settings and its blinking go to its own material. Two equal
 * targets stand side by side, so what is done to one can be seen not to reach the other. The tests
 * read the results straight from the shader values.
 */
using System.Numerics;
using Engine;
using vettle;
using Xunit;

namespace Unit;

/// <summary>The shadows of a target, and how it blinks.</summary>
public sealed class RendererTests : FreshWorld
{
    readonly TargetRendererGather[] targets;
    readonly BaseField field;

    public RendererTests()
    {
        field = new Node("field").Add<BaseField>();
        targets = [Make(), Make()];

        static TargetRendererGather Make()
        {
            var node = new Node("target");
            node.Add(new Mesh { Model = "vase" });
            var gather = node.Add<TargetRendererGather>();
            // The target object is what the blinking asks whether the target is dead.
            gather.targetObj = new() { m_objShape = node };
            return gather;
        }
    }

    static Material Of(TargetRendererGather target) => target.Renderers[0].Material;

    static (string, float, bool) Shadow(TargetRendererGather target) =>
        (Of(target).Shader, Of(target).Value("_LightDir").W, Of(target).Keywords.Contains("_FadeByHeight"));

    [Fact]
    public void EachTargetHasItsOwnKindOfShadowAndItsOwnGround()
    {
        // Both calls pass the same field and the same 4, yet the W values read back are 4 and 1.5,
        // so the second call leaves the first target's material alone.
        targets[0].ApplyShadow(Shadow_Feature.Soft_Shadow, field, 4, groundHeight: 0);
        targets[1].ApplyShadow(Shadow_Feature.Hard_Shadow, field, 4, groundHeight: 1.5f);
        Assert.Equal(("Unlit/SoftShadowPlanar", 4, true), Shadow(targets[0]));
        Assert.Equal(("Unlit/HardShadowPlanar", 1.5f, false), Shadow(targets[1]));
        targets[1].ApplyShadow(Shadow_Feature.Disable_Shadow, field, 4, 0);
        Assert.Equal("Unlit/NoShadowPlanar", Of(targets[1]).Shader);
    }

    [Fact]
    public void ATargetBlinksUntilItFalls()
    {
        // One is the answer for a material whose value was never set, which is how the second
        // target reads 1.
        float Light(int target) => Of(targets[target]).Value("_MainTexInt", Vector4.One).X;
        targets[0].PlayFlashAni();
        Booth.Steps(.19);
        Assert.InRange(Light(0), .45f, .6f);
        Booth.Steps(.2);
        Assert.InRange(Light(0), 1.2f, 1.31f);
        Booth.Steps(1);
        Assert.Equal((1, 1), (Light(0), Light(1)));
        // The blink is long over by now and comes again about every twenty seconds; the 30 seconds
        // at the end therefore outlast a whole pause.
        Booth.Steps(20.1);
        Assert.True(Light(0) < 1, "once more");
        targets[0].targetObj!.IsDead = true;
        Booth.Steps(.5);
        float last = Light(0);
        Booth.Steps(30);
        Assert.Equal(last, Light(0));
    }
}
