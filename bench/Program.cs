using Merovane.Bench;

// Started again by itself to measure a start from nothing.
switch (args)
{
    case ["empty-window"]:
        FirstPicture.OpenEmptyWindow();
        return;
    case ["program-window"]:
        FirstPicture.OpenProgram();
        return;
}

WaitingTimes.Measure();
DrawingCost.Measure(scale: 1);
DrawingCost.Measure(scale: 2);
UseCost.Measure(scale: 1);
UseCost.Measure(scale: 2);
IdleCost.Measure();
MemoryOfScenes.Measure();
FirstPicture.Measure();
