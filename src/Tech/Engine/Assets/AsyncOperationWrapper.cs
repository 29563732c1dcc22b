using System.Collections;
using GameEngine;
using Tech.Flow;

namespace Tech.Engine;

/// <summary>A transient that ends when a scene has been loaded or unloaded.</summary>
public sealed class AsyncOperationWrapper : Transient
{
    private readonly SceneOperation _asyncOperation;

    public AsyncOperationWrapper(SceneOperation asyncOperation)
    {
        _asyncOperation = asyncOperation;
        NewCoroutine(Wait);
    }

    private IEnumerator Wait()
    {
        while (!_asyncOperation.IsDone)
            yield return null;
        Delete();
    }
}
