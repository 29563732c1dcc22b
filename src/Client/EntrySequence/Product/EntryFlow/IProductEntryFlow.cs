using System.Collections;

namespace Client.EntrySequence.Product.EntryFlow;

/// <summary>
/// The steps that lead into an edition. Each run of <see cref="EnterApplicationSequence"/> creates a new flow and calls
/// <see cref="Initialize"/>, <see cref="CreateApplicationRuntime"/> and <see cref="EnterAppSequence"/> once, in that order.
/// </summary>
public interface IProductEntryFlow
{
    EntryFlowResult Result { get; }

    void Initialize();

    /// <summary>A routine that creates and loads the main screen.</summary>
    IEnumerator CreateApplicationRuntime();

    /// <summary>A routine that leads through any entry screens to the main screen. If the program must restart, <see cref="Result"/> says so.</summary>
    IEnumerator EnterAppSequence();
}
