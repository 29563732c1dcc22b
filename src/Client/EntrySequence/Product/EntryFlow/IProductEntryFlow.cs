using System.Collections;

namespace Client.EntrySequence.Product.EntryFlow;

/// <summary>The way into an edition. Each run takes a new one and calls its members once, in the order of <see cref="Initialize"/>,
/// <see cref="CreateApplicationRuntime"/>, <see cref="EnterAppSequence"/>.</summary>
public interface IProductEntryFlow
{
    /// <summary>A routine that leads the user in and sets <see cref="Result"/>.</summary>
    IEnumerator EnterAppSequence();

    /// <summary>A routine that creates and loads the main screen.</summary>
    IEnumerator CreateApplicationRuntime();

    void Initialize();

    EntryFlowResult Result { get; }
}
