using Merovane.Bench;

// Started again by itself, because each figure wants a process that has done nothing else.
switch (args)
{
    case ["empty-window"]:
        FirstPicture.OpenEmptyWindow(FirstPicture.End);
        return;
    case ["neighbour"]:
        FirstPicture.OpenEmptyWindow(FirstPicture.Tell);
        return;
    case ["program-window"]:
        FirstPicture.OpenProgram();
        return;
    case ["use"]:
        WindowUse.Run(static window => window.UseEverything());
        return;
    case ["topics"]:
        WindowUse.Run(static window => window.VisitTopics());
        return;
}

FirstPicture.Measure();
Console.WriteLine("\nTime for a picture in the window");
Start.AndShow("use");
Console.WriteLine("\nThe same at double size, if the display is large enough");
Start.AndShow("use", scale: 2);
Console.WriteLine();
Start.AndShow("topics");
Console.WriteLine();
WaitingTimes.Measure();
Console.WriteLine();
MemoryOfScenes.Measure();
