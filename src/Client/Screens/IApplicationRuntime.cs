using System.Collections;
using Tech.Flow;

namespace Client.Screens;

/// <summary>The root screen of an edition. It owns everything that lasts until the program restarts.</summary>
public interface IApplicationRuntime
{
    /// <summary>Ends when the runtime has loaded.</summary>
    Transient LoadingTransient { get; }

    /// <summary>Called once, when <see cref="LoadingTransient"/> has ended.</summary>
    void InstantiatePhysicals();

    /// <summary>A routine that a restart runs after it has deleted the scopes of the edition, to destroy what may be left of it.</summary>
    IEnumerator Destroy(bool logout);
}
