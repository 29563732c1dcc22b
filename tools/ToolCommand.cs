namespace WrenfoldTools;

/// <summary>One command of the console program; every class derived from this is found by itself.</summary>
public abstract class ToolCommand
{
    public abstract string Name { get; }

    /// <summary>What it does, in one line for the list of commands.</summary>
    public abstract string Summary { get; }

    /// <summary>Runs the command and returns the process's exit code.</summary>
    public abstract int Run(string[] arguments);
}
