using System.Diagnostics;
using System.Numerics;
using Desktop;
using Engine;

/// <summary>What each island costs by itself, and what the map costs while it glides past them all. Needs a screen.</summary>
static unsafe class MapBench
{
    const float Length = 66, Unit = 960 / Length, Pitch = 55.98f;

    public static void Run()
    {
        Content.Open();
        Fields.Know(typeof(SplashView).Assembly);
        using var window = new Window(1136);
        var (sea, _) = Look(0, []);
        World.Step(); Time(window);
        var empty = window.Cost;
        foreach (string name in new[] { "fair", "harbour", "street", "snow", "desert", "warehouse", "works", "revue", "night", "assembly" })
        {
            var (_, nodes) = Look(0, [name]);
            World.Step();
            Time(window);
            int own = 0;
            foreach (var mesh in nodes[0].GetAll<Mesh>()) own += Resources.Load<MeshData>(mesh.Model!)!.Indices.Length / 3;
            Console.WriteLine($"{name,-10} {own,6} triangles in its models; in the picture {window.Cost.Triangles - empty.Triangles,6} triangles, {window.Cost.Draws - empty.Draws,2} draws");
        }
        foreach (int grade in new[] { Picture.Qualities - 1, 0 })
        {
            Picture.Quality = grade;
            Glide(window, .01f);
            Glide(window, 22);
            var worst = (Draws: 0, Triangles: 0, Ms: 0.0, At: 0f);
            for (float at = 0; at < 7 * Length; at += Length / 6)
            {
                Look(at, null);
                World.Step();
                double best = double.MaxValue;
                for (int i = 0; i < 4; i++) best = Math.Min(best, Time(window));
                if (window.Cost.Triangles > worst.Triangles) worst = (window.Cost.Draws, window.Cost.Triangles, best, at);
                Console.Write($"{window.Cost.Triangles / 1000}k/{window.Cost.Draws}/{best:F0} ");
            }
            Console.WriteLine($"\ngrade {grade}: busiest at page {worst.At / Length:F1}: {worst.Triangles} triangles, {worst.Draws} draws, {worst.Ms:F0} ms");
        }
    }

    /// <summary>A glide over three pages, the shadows moving along in steps of that length.</summary>
    static void Glide(Window window, float step)
    {
        Look(Length, null);
        var eye = World.Roots.First(r => r.Name == "eye");
        var light = World.Roots.Select(r => r.Get<Daylight>()).First(d => d != null)!;
        var from = eye.LocalPosition;
        float middle = light.ShadowCentre.Z;
        var times = new List<double>();
        for (int i = 0; i < 60; i++)
        {
            float z = i * .5f;
            eye.LocalPosition = from + new Vector3(0, 0, z);
            light.ShadowCentre = new(0, 0, MathF.Round((middle + z) / step) * step);
            World.Step();
            times.Add(Time(window));
        }
        times.Sort();
        Console.WriteLine($"glide, shadows in steps of {step}: median {times[30]:F0} ms, slowest {times[^1]:F0}, second {times[^2]:F0}");
    }

    static (Node Sea, List<Node> Islands) Look(float at, string[]? names)
    {
        foreach (var r in World.Roots.ToArray()) r.Destroy();
        World.Step();
        float tilt = Pitch * MathF.PI / 180, middle = -7.5f + 464 / Unit + at;
        var eye = new Node("eye") { LocalAngles = new(Pitch, 0, 0), LocalPosition = new(0, 90, middle - 90 / MathF.Tan(tilt)) }.Add<Camera>();
        eye.Orthographic = true;
        eye.Size = 568 / (Unit / MathF.Sin(tilt));
        var sea = Resources.Load<Node>("Map/sea")!.Instantiate();
        sea.LocalPosition = new(0, 0, MathF.Floor(middle / 120) * 120 + (middle / 120 % 1 < .5f ? -60 : 0));
        sea.Get<Daylight>()!.ShadowCentre = new(0, 0, middle);
        List<Node> nodes = [];
        foreach (string name in names ?? [])
        {
            nodes.Add(Resources.Load<Node>("Map/" + name)!.Instantiate());
            nodes[^1].LocalPosition = new(0, 0, middle);
        }
        if (names != null) return (sea, nodes);
        for (int n = Math.Max(0, (int)((middle - 60) / Length)); n <= (int)((middle + 60) / Length); n++)
        {
            var page = Resources.Load<Node>("Map/page-" + (n % 7 + 1))!.Instantiate();
            page.LocalPosition = new(0, 0, n * Length);
            if (n % 2 == 1) page.LocalScale = new(-1, 1, 1);
            var stops = page.Children.First(c => c.Name == "places").Children.Select(c => c.Position).ToArray();
            for (int i = n == 0 ? 1 : 0; i < 9; i++)
                for (float way = 2.6f; way < (stops[i + 1] - stops[i]).Length() - 2.6f; way++)
                    new Node("board") { LocalPosition = Vector3.Lerp(stops[i], stops[i + 1], way / (stops[i + 1] - stops[i]).Length()) }
                        .Add(new Mesh { Model = "map-board", Paint = Color.Parse(n > 3 ? "e6b069" : "b9c3d3") });
        }
        return (sea, nodes);
    }

    static double Time(Window window)
    {
        long start = Stopwatch.GetTimestamp();
        window.Paint(1, inTime: false);
        Gl.Finish();
        return Stopwatch.GetElapsedTime(start).TotalMilliseconds;
    }
}
