/*
 * Lists or edits the world data of areas, or generates their classes, and reports success in the
 * exit code. Execute chooses by the first argument. Editing commands go through Edit, which opens
 * each area once, hands its commands to Apply and then writes the generated file and the world
 * data; arguments that match no command go to Generate as area names. Bad input is thrown as an
 * exception by the methods below Run, which turns it into a message and exit code 1.
 */
using System;
using System.Collections.Generic;
using System.Globalization;
using System.IO;
using System.Linq;
using System.Reflection;
using Client.Areas;
using GameEngine;
using Tech.General;

namespace WrenfoldTools.WorldData;

/// <summary>Edits the world data of the areas and generates their classes from it.</summary>
public sealed class AreasCommand : ToolCommand
{
    private const string Usage = """
        Usage: ./tool areas [AREA] [--check]
               ./tool areas list AREA [PREFIX]
               ./tool areas put AREA Group.Record [--at X,Y,Z] [--yaw D | --look X,Y,Z | --euler X,Y,Z | --rotation X,Y,Z,W] [--scale S | X,Y,Z] [--alone]
               ./tool areas set AREA Group.Record PROPERTY VALUE
               ./tool areas add AREA Group.Record KIND [options of put]
               ./tool areas remove AREA Group.Record
               ./tool areas save [AREA]
               ./tool areas batch < FILE
        """;

    private static readonly string[] AllAreas = [.. Enum.GetNames<AreaNames>().Where(static name => name != nameof(AreaNames.Undefined))];

    public override string Name => "areas";

    public override string Summary => "generates the area data from content/world-data [AREA] [--check]; also list, put, set, add, remove, save, batch";

    public override int Run(string[] arguments)
    {
        // Makes culture-dependent parsing and formatting use a decimal point whatever the system's
        // settings, since commas separate a vector's numbers.
        CultureInfo.CurrentCulture = CultureInfo.InvariantCulture;
        using var host = new EngineHost(new EngineOptions { Boot = static () => { } });
        var loggedErrors = 0;
        Log.OnErrorMessage += message =>
        {
            loggedErrors++;
            Console.Error.WriteLine(message);
        };
        try
        {
            // Execute must run before the count is read. An error that is only logged does not
            // undo an edit, but the exit code is 1.
            return Execute(arguments) && loggedErrors == 0 ? 0 : 1;
        }
        catch (Exception exception) when (IsInputError(exception))
        {
            // Reflection wraps an exception in one with a general message; the innermost one
            // explains the input.
            Console.Error.WriteLine((exception is TargetInvocationException ? exception.GetBaseException() : exception).Message);
            return 1;
        }
    }

    private static bool IsInputError(Exception exception) =>
        exception is ArgumentException or FormatException or InvalidDataException or InvalidOperationException or TargetInvocationException;

    private static bool Execute(string[] arguments)
    {
        switch (arguments)
        {
            case ["batch"]:
                var lines = Console.In.ReadToEnd().Split('\n', StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries);
                // Trimming and dropping blank lines above ensures that line[0] exists. Runs of
                // spaces are lost here, so a value for set reaches Apply with single spaces
                // between its words.
                Edit(lines.Where(static line => line[0] != '#').Select(static line => line.Split(' ', StringSplitOptions.RemoveEmptyEntries)));
                return true;
            // Has to precede the general case, which would take a lone save for a command without
            // an area.
            case ["save"]:
                Edit(AllAreas.Select(static area => new[] { "save", area }));
                return true;
            case ["list", var name, .. var prefix]:
                List(name, prefix.FirstOrDefault() ?? "");
                return true;
            case ["put" or "set" or "add" or "remove" or "save", ..]:
                Edit([arguments]);
                return true;
            default:
                // Whatever is not matched above is taken as area names, so a misspelt command ends
                // in Open's error with the usage.
                string[] names = [.. arguments.Where(static argument => argument != "--check")];
                return Generate(names.Length > 0 ? names : AllAreas, onlyCheck: arguments.Contains("--check"));
        }
    }

    private static EditorArea Open(string name)
    {
        if (!AllAreas.Contains(name))
            throw new ArgumentException($"There is no area \"{name}\".\n{Usage}");
        var area = new EditorArea(EditorArea.ProjectFolder, name);
        area.Load();
        return area;
    }

    private static void List(string name, string prefix)
    {
        using var area = Open(name);
        foreach (var line in new AreaEditor(area).List(prefix))
            Console.WriteLine(line);
    }

    /// <summary>Applies editing commands. An area is saved and generated only if all its commands succeed.</summary>
    private static void Edit(IEnumerable<string[]> commands)
    {
        // Gathers an area's commands, even when a batch mixes areas, and keeps their order. A
        // command without an area gets the empty name, which Open rejects. A failure ends the
        // loop: areas already finished stay saved, later ones are untouched.
        foreach (var commandsOfArea in commands.GroupBy(static command => command.ElementAtOrDefault(1) ?? ""))
        {
            using var area = Open(commandsOfArea.Key);
            foreach (var command in commandsOfArea)
                Apply(new AreaEditor(area), command);
            // If generating throws, Save is not reached and the world data stay as they were.
            AreaDataGenerator.Write(area, AreaDataGenerator.ProjectFolder);
            area.Save();
        }
    }

    private static void Apply(AreaEditor editor, string[] command)
    {
        switch (command)
        {
            case ["put", _, var key, .. var options]:
                editor.Put(key, Placement.Parse(options));
                break;
            case ["set", _, var key, var property, .. var words]:
                editor.Set(key, property, string.Join(' ', words));
                break;
            case ["add", _, var key, var kind, .. var options]:
                editor.Add(key, kind, Placement.Parse(options));
                break;
            case ["remove", _, var key]:
                editor.Remove(key);
                break;
            case ["save", _]:
                break;
            // Also reached by a known command with too few arguments, such as remove without a
            // key.
            default:
                throw new ArgumentException($"Unknown command: {string.Join(' ', command)}\n{Usage}");
        }
    }

    private static bool Generate(string[] names, bool onlyCheck)
    {
        var folder = onlyCheck ? Directory.CreateTempSubdirectory("wrenfold-areas-").FullName : AreaDataGenerator.ProjectFolder;
        try
        {
            foreach (var name in names)
            {
                using var area = Open(name);
                AreaDataGenerator.Write(area, folder);
            }

            if (!onlyCheck)
                return true;
            var outdated = names.Select(AreaDataGenerator.FileName).Where(file => !IsUpToDate(file, folder)).ToArray();
            foreach (var file in outdated)
                Console.Error.WriteLine($"{Path.Combine(AreaDataGenerator.ProjectFolder, file)} is out of date: run ./tool areas");
            return outdated.Length == 0;
        }
        finally
        {
            // Only the temporary folder may be deleted; without --check, folder is the project's
            // own.
            if (onlyCheck)
                Directory.Delete(folder, recursive: true);
        }
    }

    private static bool IsUpToDate(string fileName, string generatedFolder)
    {
        var committed = Path.Combine(AreaDataGenerator.ProjectFolder, fileName);
        // A missing file counts as out of date, and so does a difference in line endings alone.
        return File.Exists(committed) && File.ReadAllText(committed) == File.ReadAllText(Path.Combine(generatedFolder, fileName));
    }
}
