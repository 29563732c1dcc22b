using Tech.Engine;

namespace WrenfoldTools;

/// <summary>An empty scope, to own whatever a test, a benchmark or a gallery scene creates.</summary>
public sealed class EmptyScope() : Scope(keepScreenActive: false)
{
    protected override void CreatePhysicals()
    {
    }
}
