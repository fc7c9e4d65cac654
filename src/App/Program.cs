Console.WriteLine("Merovane");
