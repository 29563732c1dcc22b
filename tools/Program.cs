/*
 * Picks a command by the first argument, hands it the remaining ones and returns its exit code.
 * The commands are found by reflection at each start, so there is no list to maintain. Without a
 * known name, the usage text with the sorted summaries goes to the error stream and the exit code
 * is 1.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using GameEngine;
using WrenfoldTools.Content;

namespace WrenfoldTools;

/// <summary>The entry point of the developer tools: "./tool NAME ...".</summary>
public static class Program
{
    public static int Main(string[] arguments)
    {
        var commands = Commands();
        if (arguments.Length > 0 && commands.TryGetValue(arguments[0], out var command))
            return Run(command, arguments[1..]);
        Console.Error.WriteLine("Usage: ./tool NAME ...");
        // These commands are not part of this program.
        Console.Error.WriteLine($"  {"code",-12} generates C# code from the tables [GENERATOR ...] [--check]");
        Console.Error.WriteLine($"  {"backend",-12} starts a local test backend, or sends it a command");
        Console.Error.WriteLine($"  {"format",-12} applies the formatting rules and reports lines that are too long [--check] [FILE...]");
        foreach (var known in commands.Values.OrderBy(static known => known.Name, StringComparer.Ordinal))
            Console.Error.WriteLine($"  {known.Name,-12} {known.Summary}");
        return 1;
    }

    /// <summary>
    /// Turns the two expected kinds of exception into a message and exit code 1. Others pass
    /// through and end the process with a stack trace.
    /// </summary>
    private static int Run(ToolCommand command, string[] arguments)
    {
        try
        {
            return command.Run(arguments);
        }
        catch (ContentException fault)
        {
            Console.Error.WriteLine(fault.File == null ? fault.Message : new ContentProblem(fault.File, fault.Line, fault.Place, fault.Message));
            return 1;
        }
        catch (UserException exception)
        {
            Console.Error.WriteLine(exception.Message);
            return 1;
        }
    }

    /// <summary>
    /// A concrete subclass of ToolCommand in this assembly needs a public constructor without
    /// parameters, or CreateInstance throws. Two commands with the same name make ToDictionary
    /// throw, which stops the whole program and not just those two.
    /// </summary>
    private static Dictionary<string, ToolCommand> Commands() => typeof(Program).Assembly.GetTypes()
        .Where(static type => type.IsSubclassOf(typeof(ToolCommand)) && !type.IsAbstract)
        .Select(static type => (ToolCommand)Activator.CreateInstance(type)!)
        .ToDictionary(static command => command.Name);
}
