using System;

namespace Client.EntrySequence.Product.EntryFlow;

/// <summary>How the way into an edition ended.</summary>
[Flags]
public enum EntryFlowResult
{
    Default = 0,
    Success = 1,

    /// <summary>The program must start anew in place.</summary>
    Restart = 2,

    /// <summary>Together with <see cref="Restart"/>: the user is signed out before.</summary>
    Logout = 4,
}
