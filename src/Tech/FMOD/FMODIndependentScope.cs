using Tech.Engine;

namespace Tech.FMOD;

/// <summary>Owns the sounds that outlive every screen and area.</summary>
public sealed class FMODIndependentScope : Scope
{
    private FMODIndependentScope() : base(keepScreenActive: false)
    {
    }

    public static FMODIndependentScope? Instance { get; private set; }

    public static void Initialise() => Instance ??= new FMODIndependentScope();

    protected override void CreatePhysicals()
    {
    }
}
