using System.Collections;
using Tech.Flow;

namespace Client.Screens;

/// <summary>The screen under which everything of an edition lives until the next restart.</summary>
public interface IApplicationRuntime
{
    /// <summary>Called once, when <see cref="LoadingTransient"/> has ended.</summary>
    void InstantiatePhysicals();

    /// <summary>A routine that clears away what the runtime made, before the program is entered anew.</summary>
    IEnumerator Destroy(bool logout);

    Transient LoadingTransient { get; }
}
