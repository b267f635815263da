/*
 * Starts the game with its storage in a temporary folder, loads the scene with the map and
 * measures it in two ways. Glide moves the list along and times a picture at each stop, once at
 * the best grade and once at the lowest. Alone then clears the scene and counts what single
 * islands add; it comes last because it switches the sea off and hides the other pages.
 */
using System.Diagnostics;
using Desktop;
using Engine;

/// <summary>What the map costs while it glides past all its islands, and each island by itself. Needs a screen.</summary>
static unsafe class MapBench
{
    public static void Run()
    {
        string folder = Directory.CreateTempSubdirectory("map-").FullName;
        Storage.Open(folder);
        Content.Open();
        Fields.Know(typeof(SplashView).Assembly);
        using var window = new Window(1136);
        // The start goes on over several steps, so the world is stepped until the game reports
        // that it is up.
        vettle.Game.Begin();
        while (!Global.hasStartup) World.Step(draw: false);
        QVCore.Core.Player.maxlevel = DataManager.Instance.csvData!.Level.Count;
        Scenes.Load("Game");
        for (int i = 0; i < 120; i++) World.Step(draw: false);         // until all kinds of pages are made
        var map = World.FindAny<MapView>()!;
        foreach (int grade in new[] { Picture.Qualities - 1, 0 })
        {
            Picture.Quality = grade;
            Glide(window, map.scroller, grade);
        }
        // The loop ends at the lowest grade, and the islands are to be counted at the best.
        Picture.Quality = Picture.Qualities - 1;
        Alone(window, map);
        Storage.Close();
        Directory.Delete(folder, true);
    }

    static void Glide(Window window, ScrollableAreaController list, int grade)
    {
        const float Step = 30;                  // screen units: a brisk pull
        var times = new List<double>();
        var busiest = (Triangles: 0, Draws: 0, Ms: 0.0, At: 0f);
        // Stops before the end of the content: with a height of 1000 in a view of 400, the stops
        // are 0, 30 and so on to 570, which makes 20 pictures.
        for (float at = 0; at < list.GetContentSize().Y - list.rect.Node.Rect!.Height; at += Step)
        {
            list.setContentAnchoredPosition(0, -at);
            World.Step(draw: false);
            times.Add(Time(window));
            // The busiest stop is the one with the most triangles, not the slowest; of equal ones
            // the first stays.
            if (window.Cost.Triangles > busiest.Triangles) busiest = (window.Cost.Triangles, window.Cost.Draws, times[^1], at);
        }
        // Sorted only after the loop, where the last entry still had to be the latest picture.
        // From here on it is the slowest.
        times.Sort();
        Console.WriteLine($"grade {grade}: median {times[times.Count / 2]:F0} ms, slowest {times[^1]:F0}; busiest at {busiest.At:F0}: " +
            $"{busiest.Triangles} triangles, {busiest.Draws} draws, {busiest.Ms:F0} ms");
    }

    static void Alone(Window window, MapView map)
    {
        map.sea.On = false;
        var world = World.Find("sea")!;
        var light = world.GetBelow<Daylight>()!;
        // Only the page with the light stays, since the islands need it.
        foreach (var page in world.Children) page.Shown = page == light.Node;
        World.Step(draw: false);
        Time(window);
        // What the picture holds without an island; it is taken off each count below.
        var empty = window.Cost;
        foreach (string name in new[] { "fair", "harbour", "street", "snow", "desert", "warehouse", "works", "revue", "night", "assembly" })
        {
            var island = Resources.Load<Node>("Map/" + name)!.Instantiate(world);
            island.LocalPosition = light.ShadowCentre;
            World.Step(draw: false);
            Time(window);
            // Three indices make a triangle. A model that the island uses twice counts twice.
            int own = island.GetAll<Mesh>().Sum(static mesh => Resources.Load<MeshData>(mesh.Model!)!.Indices.Length / 3);
            Console.WriteLine($"{name,-10} {own,6} triangles in its models; in the picture {window.Cost.Triangles - empty.Triangles,6} triangles, {window.Cost.Draws - empty.Draws,2} draws");
            // Gone before the next one comes, so that no picture holds two islands.
            island.Destroy();
        }
    }

    static double Time(Window window)
    {
        long start = Stopwatch.GetTimestamp();
        window.Paint(1, inTime: false);
        Gl.Finish();
        return Stopwatch.GetElapsedTime(start).TotalMilliseconds;
    }
}
