using System;
using GameEngine;
using Tech.Engine;

namespace Client.TeacherPlatform.Sections.Common;

/// <summary>The base class of the classroom's UI elements whose template is bound to the layout class <typeparamref name="TLayout"/>.</summary>
public abstract class BoundPhysical<TLayout>(Scope scope) : Physical(scope)
{
    /// <summary>The bound layout, which exists once the physical has been instantiated.</summary>
    public TLayout Layout { get; private set; } = default!;

    /// <summary>Makes the physical the last child of an object: the last entry of a list or grid, or the element in front of all others.</summary>
    public void AppendTo(SceneObject list)
    {
        SetParentAndReset(list);
        Transform.MoveToLast();
    }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        Layout = (TLayout)Activator.CreateInstance(typeof(TLayout), SceneObject)!;
    }
}
