using System;

namespace Backend;

/// <summary>The settings with which a <see cref="BackendHost"/> starts.</summary>
public sealed record BackendOptions
{
    /// <summary>The folder in which accounts and keys are saved; null keeps them in memory.</summary>
    public string? Folder { get; init; }

    /// <summary>The secret that a sign-in must present; null for a test backend, which signs in everybody.</summary>
    public string? SignInSecret { get; init; }

    /// <summary>Whether this is a person's own backend, with one child and one teacher instead of the test accounts.</summary>
    public bool IsPersonal => SignInSecret != null;

    /// <summary>The port to listen on; 0 takes any free one.</summary>
    public int Port { get; init; }

    /// <summary>Whether the backend serves HTTPS, with a self-signed certificate.</summary>
    public bool Tls { get; init; }

    /// <summary>Whether the backend accepts uploads. The program then also sends recordings of children's speech.</summary>
    public bool Storage { get; init; }

    /// <summary>The clock for the expiry of tokens and for the dates of reports.</summary>
    public TimeProvider Time { get; init; } = TimeProvider.System;

    /// <summary>Receives a line for each request, and warnings about what could not be found.</summary>
    public Action<string>? Log { get; init; }
}
