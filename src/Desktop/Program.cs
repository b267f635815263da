Console.WriteLine("Plinkfield");
