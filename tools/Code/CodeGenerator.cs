namespace WrenfoldTools.Code;

/// <summary>A generator of C# code. "./tool code" finds all derived classes by reflection.</summary>
public abstract class CodeGenerator
{
    /// <summary>The name on the command line: "./tool code NAME".</summary>
    public abstract string Name { get; }

    /// <summary>The position in the order of all generators. One whose code uses the types of another comes after it.</summary>
    public virtual int Order => 10;

    public abstract void Generate(CodeSources sources, CodeOutput output);
}
