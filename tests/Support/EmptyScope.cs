using Tech.Engine;

namespace Tests.Support;

/// <summary>A scope for whatever a test wants to put into it.</summary>
internal sealed class EmptyScope() : Scope(keepScreenActive: false)
{
    protected override void CreatePhysicals()
    {
    }
}
