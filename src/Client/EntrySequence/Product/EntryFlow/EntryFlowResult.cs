using System;

namespace Client.EntrySequence.Product.EntryFlow;

/// <summary>The outcome of an edition's entry flow.</summary>
[Flags]
public enum EntryFlowResult
{
    Default = 0,
    Success = 1,

    /// <summary>The program must restart in the same process.</summary>
    Restart = 2,

    /// <summary>Combined with <see cref="Restart"/>, signs the user out first.</summary>
    Logout = 4,
}
