using System.Collections;
using System.Collections.Generic;
using GameEngine;
using Tech.Engine;

namespace Client.Areas.Guidance;

/// <summary>Pools the objects that display the crumbs on screen.</summary>
internal sealed class CrumbPool(Scope scope)
{
    private readonly BreadCrumbPhysical _master = new(scope);
    private readonly SceneObject _parent = scope.NewSceneObject("BreadCrumbs");
    private readonly Stack<BreadCrumbPhysical> _free = [];

    public IEnumerator Load() => _master.Load();

    public BreadCrumbPhysical Take()
    {
        if (!_free.TryPop(out var physical))
        {
            physical = _master.Clone();
            physical.SetParent(_parent);
        }

        physical.SetActive(true);
        return physical;
    }

    /// <summary>Returns the object of a crumb to the pool, if the crumb has one.</summary>
    public void Free(BreadCrumbs.Crumb crumb)
    {
        if (crumb.Physical is not { } physical)
            return;
        crumb.Physical = null;
        physical.SetAsUndefined();
        physical.SetActive(false);
        _free.Push(physical);
    }
}
