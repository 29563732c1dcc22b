namespace WrenfoldTools.Code;

/// <summary>A generator of one kind of code from the tables; every class derived from this is found by itself.</summary>
public abstract class CodeGenerator
{
    /// <summary>The name on the command line: "./tool code NAME".</summary>
    public abstract string Name { get; }

    /// <summary>Generators that others build on have a lower number.</summary>
    public virtual int Order => 10;

    public abstract void Generate(CodeOutput output);
}
