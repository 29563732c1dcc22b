using System;

namespace Backend;

/// <summary>What a backend is made of.</summary>
public sealed record BackendOptions
{
    /// <summary>Where accounts and keys outlive the process; null keeps them in memory.</summary>
    public string? Folder { get; init; }

    /// <summary>Set for a person's own backend: it has one child and one teacher instead of the test accounts, and signs in only who presents this.</summary>
    public string? SignInSecret { get; init; }

    public bool IsPersonal => SignInSecret != null;

    /// <summary>0 takes any free one.</summary>
    public int Port { get; init; }

    /// <summary>Serves https with a certificate that nobody trusts.</summary>
    public bool Tls { get; init; }

    /// <summary>Takes uploads too, which also makes the program send the voices of children.</summary>
    public bool Storage { get; init; }

    /// <summary>Decides when tokens expire.</summary>
    public TimeProvider Time { get; init; } = TimeProvider.System;

    /// <summary>Hears one line for each request.</summary>
    public Action<string>? Log { get; init; }
}
