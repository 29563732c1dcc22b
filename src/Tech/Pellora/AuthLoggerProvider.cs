using Microsoft.Extensions.Logging;

namespace Tech.Pellora;

/// <summary>Gives the sign-in library its logs.</summary>
public sealed class AuthLoggerProvider : ILoggerProvider, ILoggerFactory
{
    public ILogger CreateLogger(string categoryName) => new AuthLogger();

    public void AddProvider(ILoggerProvider provider)
    {
    }

    public void Dispose()
    {
    }
}
