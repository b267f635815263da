/*
 * Plays movements in steps of a sixtieth of a second and checks the figures they pose: smooth
 * flow, closed loops, feet that neither sink nor slide, and sampled clips that agree with their
 * recipes. A movement gives a pose for a time, the toy turns the pose into one matrix per joint,
 * and Joints and Spots read positions from these. The sliding tests compare neighbouring steps, so
 * they limit the slip per step and not its sum.
 */
using System.Numerics;
using Engine;
using Models;
using Xunit;

namespace Unit;

public sealed class MovementTests
{
    const float Step = 1 / 60f;

    static Vector3[] Joints(Movement m, Toy toy, float t) => [.. toy.Place(m.At(toy, t)).Select(p => p.Translation)];

    /// <summary>
    /// Gives the lowest point of each spot, with the figure carried along: the radius comes off the
    /// height, and subtracting -Speed * t adds to Z. At speed 1.2 and t = .5 a spot moves .6
    /// forward. A planted foot should therefore keep its place.
    /// </summary>
    static Vector3[] Spots(Movement m, Toy toy, float t)
    {
        var places = toy.Place(m.At(toy, t));
        return [.. toy.Spots.Select(s => Vector3.Transform(s.At, places[s.Joint]) - new Vector3(0, s.Radius, -m.Speed * t))];
    }

    [Fact]
    public void Movements_flow_loops_close_and_nothing_sinks_into_the_floor()
    {
        foreach (var m in Movements.All)
        {
            var toy = m.Who();
            if (m.Loops)
            {
                float gap = Joints(m, toy, 0).Zip(Joints(m, toy, m.Length), Vector3.Distance).Max();
                Assert.True(gap < .002f, $"{m.Name} ends {gap} m from its beginning");
            }
            // With both earlier poses set to the first one, the first step is judged as a start
            // from rest.
            Vector3[] last = Joints(m, toy, 0), before = last;
            for (float t = Step; t < m.Length; t += Step)
            {
                var now = Joints(m, toy, t);
                // The second difference is the change between two steps: places 0, .1, .2 give 0,
                // while 0, .1, .3 give .1.
                float jerk = Enumerable.Range(0, now.Length).Max(i => (now[i] - 2 * last[i] + before[i]).Length());
                Assert.True(jerk < .2f, $"{m.Name} jerks by {jerk} m at {t} s");           // a blow or a launch may reach that
                (before, last) = (last, now);
                // Min throws on an empty sequence, so toys without spots are left out.
                if (toy.Spots.Count > 0) Assert.True(Spots(m, toy, t).Min(p => p.Y) > -.002f, $"{m.Name} sinks at {t} s");
            }
        }
    }

    [Fact]
    public void A_foot_on_the_floor_stays_where_it_is_when_the_figure_walks_at_its_speed()
    {
        var walks = Movements.All.Where(m => m.Speed > 0).ToArray();
        // Without this the loop would pass silently if no movement had a speed.
        Assert.True(walks.Length > 6);
        foreach (var m in walks)
        {
            var toy = m.Who();
            var before = Spots(m, toy, 0);
            for (float t = Step; t < m.Length; t += Step)
            {
                var now = Spots(m, toy, t);
                for (int i = 0; i < now.Length; i++)
                {
                    // Judges spots without a radius that touch the floor at both ends of the step;
                    // a foot being lifted or set down may move.
                    if (toy.Spots[i].Radius > 0 || now[i].Y > .002f || before[i].Y > .002f) continue;
                    float slide = new Vector2(now[i].X - before[i].X, now[i].Z - before[i].Z).Length();
                    Assert.True(slide < .006f, $"{m.Name} slides by {slide} m at {t} s");
                }
                before = now;
            }
        }
    }

    /// <summary>Two files tell how far she leaps: her steps, and the clip that carries her.</summary>
    [Theory, InlineData("dance", 10), InlineData("waltz", 9), InlineData("two-step", 12)]
    public void A_dancer_comes_down_where_she_is_carried(string name, int beatsBeforeHerBow)
    {
        var m = Movements.All.Single(m => m.Name == "friend/" + name);
        string clip = Path.Combine(Content.Root, $"content/targets/Prefabs/AnimationClips/{name}.clip");
        var x = Curve.Parse(File.ReadLines(clip).Single(static l => l.StartsWith("x "))[2..]);
        Assert.Equal(m.Length, x.End, 3);
        var toy = m.Who();
        // The clip's numbers are five times the model's, so an x of 3 carries her .6 sideways.
        Vector3[] At(float t) => [.. Spots(m, toy, t).Select(p => p with { X = p.X + x.Number(t) / 5 })];
        var before = At(0);
        // A beat lasts .65 s, so ten beats check the first 6.5 s and leave out the bow.
        for (float t = Step; t < beatsBeforeHerBow * .65f; t += Step)
        {
            var now = At(t);
            for (int i = 0; i < now.Length; i++)
            {
                if (toy.Spots[i].Radius > 0 || now[i].Y > .002f || before[i].Y > .002f) continue;
                float slide = Vector3.Distance(now[i], before[i]);
                Assert.True(slide < .006f, $"{name} slides by {slide} m at {t} s");
            }
            before = now;
        }
    }

    /// <summary>The game plays the mirrored, enlarged picture of what the recipe poses.</summary>
    [Fact]
    public void Sampled_clips_pose_the_joints_as_the_recipe_does()
    {
        foreach (string name in new[] { "walker/swipe", "robot/hit" })
        {
            var m = Movements.All.Single(m => m.Name == name);
            var toy = m.Who();
            var clip = Sampler.Sample([m]).Single();
            const float t = .6f;
            var expected = toy.Place(m.At(toy, t));
            var places = new Matrix4x4[toy.Joints.Count];
            var paths = new string[places.Length];
            // Parents must come before their children in the list, as both the path and the matrix
            // build on the parent's entry.
            for (int i = 0; i < places.Length; i++)
            {
                var joint = toy.Joints[i];
                paths[i] = joint.Parent < 0 ? joint.Name : $"{paths[joint.Parent]}/{joint.Name}";
                Vector4? Track(ClipTarget target) =>
                    clip.Tracks.SingleOrDefault(k => k.Path == paths[i] && k.Target == target)?.Curve.At(t);
                var turn = Track(ClipTarget.Attitude)!.Value;
                // A joint without a track for its place keeps its resting offset, mirrored in Z
                // and enlarged five times. The turn has no such fallback and must have a track.
                var at = Track(ClipTarget.At) is { } a ? a.AsVector3() : new Vector3(joint.At.X, joint.At.Y, -joint.At.Z) * 5;
                places[i] = Matrix4x4.CreateFromQuaternion(new(turn.X, turn.Y, turn.Z, turn.W)) * Matrix4x4.CreateTranslation(at);
                if (joint.Parent >= 0) places[i] *= places[joint.Parent];
                // A point away from the joint shows a wrong turn as well as a wrong place. It
                // enters the clip's space as (.5, -1, -1.5), and the result is scaled back before
                // comparing.
                var tip = new Vector3(.1f, -.2f, .3f);
                var here = Vector3.Transform(new Vector3(tip.X, tip.Y, -tip.Z) * 5, places[i]) / 5;
                var there = Vector3.Transform(tip, expected[i]);
                Assert.True((here - there with { Z = -there.Z }).Length() < .02f, $"{name}: {joint.Name} is at {here}, not {there}");
            }
        }
    }

    [Fact]
    public void Two_wheels_have_two_pairs_in_line_at_every_rest()
    {
        var toy = Catalogue.Models.Single(static m => m.Name == "two-wheels").Make(0).Toy;
        for (int quarter = 0; quarter < 4; quarter++)
        {
            var places = toy.Place(new Pose().Turn("left-wheel", 0, 0, quarter * 90).Turn("right-wheel", 0, 0, quarter * -90));
            // Dropping Z compares the places as seen along the axle, since the wheels lie apart on
            // it.
            Vector3 At(int place) => places[toy.Number($"{place}")].Translation * new Vector3(1, 1, 0);
            var pairs = from left in Enumerable.Range(1, 4) from right in Enumerable.Range(5, 4) where Vector3.Distance(At(left), At(right)) < .01f select left;
            Assert.Equal(2, pairs.Count());
        }
    }
}
