/*
 * Checks the arguments of one tour, opens an engine host with the packs of the chosen edition, and
 * hands a TourDriver to WorldTour or ClassroomTour, whose Run returns only when the tour has
 * ended. The driver collects the measurements along the way; Finish completes them, and they are
 * written as JSON if a result file is named.
 */
using System;
using System.IO;
using System.Text.Json;
using GameEngine;
using Tech.General;

namespace WrenfoldTools.Bench;

/// <summary>Plays one edition through its views and prints their frame times. "./tool bench frames" runs it and judges the results.</summary>
public sealed class TourCommand : ToolCommand
{
    public const string World = "world";
    public const string Classroom = "classroom";
    public const string QuickOption = "--quick";
    public const string ResultOption = "--result";
    public const string OnlyOption = "--only";

    private const string ShotsOption = "--shots";

    public override string Name => "tour";

    public override string Summary =>
        $"{World}|{Classroom} [{QuickOption}] [{OnlyOption} VIEW] [{ShotsOption} FOLDER] [{ResultOption} FILE]: prints the frame times of each view";

    public override int Run(string[] arguments)
    {
        // From here on, arguments[0] is exactly "world" or "classroom", which the choice of pack
        // and of tour relies on. An empty list ends here too.
        if (arguments is not [World or Classroom, ..])
        {
            Console.Error.WriteLine($"Usage: ./tool {Name} {Summary}");
            return 1;
        }

        // Without vertical sync, a frame's time is not stretched to the display's refresh
        // interval.
        using var host = new EngineHost(new EngineOptions
        {
            HasWindow = true,
            UsesVerticalSync = false,
            StreamingFolder = BuiltContent.StreamingFolder,
            Packs = [BuiltContent.Pack, BuiltContent.EditionPack(arguments[0])],
        });
        Rand.Seed(1);
        InputFeed.Exclusive = true;
        var driver = new TourDriver(host)
        {
            IsQuick = arguments.Contains(QuickOption),
            OnlyView = ValueOf(arguments, OnlyOption),
            ShotsFolder = ValueOf(arguments, ShotsOption),
        };
        if (arguments[0] == World)
            new WorldTour(driver).Run();
        else
            new ClassroomTour(driver).Run();

        var result = driver.Finish();
        // A tour that throws, for example on the driver's timeout, never gets here and leaves no
        // result.
        if (ValueOf(arguments, ResultOption) is { } file)
            File.WriteAllText(file, JsonSerializer.Serialize(result));
        return 0;
    }
}
