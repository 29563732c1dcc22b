using System;

namespace WrenfoldTools;

/// <summary>A command of the developer tools. All derived classes are found by reflection.</summary>
public abstract class ToolCommand
{
    public abstract string Name { get; }

    /// <summary>The command's arguments and purpose in one line, for the list of commands.</summary>
    public abstract string Summary { get; }

    /// <summary>Runs the command and returns the process's exit code.</summary>
    public abstract int Run(string[] arguments);

    /// <summary>The argument that follows an option; null if the option is missing or the last argument.</summary>
    protected static string? ValueOf(string[] arguments, string option)
    {
        var index = Array.IndexOf(arguments, option);
        return index >= 0 && index + 1 < arguments.Length ? arguments[index + 1] : null;
    }
}
