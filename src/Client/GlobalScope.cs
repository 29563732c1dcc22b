using Tech.Engine;

namespace Client;

/// <summary>The scope of objects that must outlive the screen that created them.</summary>
public sealed class GlobalScope : Scope
{
    private GlobalScope() : base(keepScreenActive: false)
    {
    }

    public static GlobalScope? Instance { get; private set; }

    public static void Initialise() => Instance ??= new GlobalScope();

    protected override void CreatePhysicals()
    {
    }
}
