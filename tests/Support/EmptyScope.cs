using Tech.Engine;

namespace Tests.Support;

/// <summary>An empty scope, to own whatever a test creates.</summary>
internal sealed class EmptyScope() : Scope(keepScreenActive: false)
{
    protected override void CreatePhysicals()
    {
    }
}
