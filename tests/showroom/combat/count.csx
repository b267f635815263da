// Triangles of everything that the night shift brings, from its best form to its coarsest.
foreach (string model in new[] { "nutcracker", "showman", "walker", "robot", "pie", "siphon", "sleeper", "shift-morning", "shift-gate", "shift-door", "shift-fence", "shift-dusk", "shift-late", "shift-night",
    "gun-pepper-mill", "gun-barrel-organ", "gun-sewing-machine", "gun-fire-pump", "hands-turning" })
    Print($"{model}: {string.Join(" / ", new[] { "", "~1", "~2" }.Select(f => Resources.Load<MeshData>(model + f)).Where(m => m != null).Select(m => m!.Indices.Length / 3))}");
