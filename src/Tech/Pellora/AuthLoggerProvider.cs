/*
 * Hands out a new AuthLogger for each request, whatever the category, and ignores added providers,
 * so they receive no messages.
 */
using Microsoft.Extensions.Logging;

namespace Tech.Pellora;

/// <summary>Creates the sign-in library's loggers.</summary>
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
