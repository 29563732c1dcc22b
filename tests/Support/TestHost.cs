using GameEngine;

namespace Tests.Support;

/// <summary>Starts the engine host of a test.</summary>
public static class TestHost
{
    /// <summary>Starts a host, and first ends one that an earlier test has left running.</summary>
    /// <remarks>The runner does not dispose a test whose constructor has thrown. Its host would make all later tests fail, too.</remarks>
    public static EngineHost Start(EngineOptions options)
    {
        if (EngineHost.IsRunning)
            EngineHost.Current.Dispose();
        return new EngineHost(options);
    }
}
