/*
 * Holds what library cards share: the current item, and two events that hand that item to whoever
 * listens. SetData stores the item and lets the subclass fill the layout through InternalSetData.
 */
using System;
using Client.Layouts.Screens.TeacherPlatform.Library.LibraryActivity;
using Client.TeacherPlatform.Sections.Common;
using Tech.Engine;
using Tech.Engine.Utility;
using Keys = Client.Assets.Screens.TeacherPlatform.Library;

namespace Client.TeacherPlatform.Sections.Library;

/// <summary>The card of one item in a library category.</summary>
public abstract class LibraryEntry<T>(Scope scope) : BoundPhysical<LibraryActivityLayout>(scope), IPoolable
{
    private T _item = default!;

    public event Action<T>? OnPreviewClicked;

    public event Action<T>? OnStartClicked;

    public override object PrefabKey => Keys.LibraryActivity;

    public void SetData(T item)
    {
        _item = item;
        InternalSetData(item);
    }

    /// <summary>Shows or hides the start button.</summary>
    public void SetButtonsActive(bool active) => Layout.StartButton.SceneObject.Active = active;

    public void ReleasedFromPool()
    {
    }

    /// <summary>
    /// The next user of the pooled card subscribes anew, so listeners of the previous one must not
    /// remain.
    /// </summary>
    public void ReturnedToPool()
    {
        OnPreviewClicked = null;
        OnStartClicked = null;
    }

    /// <summary>
    /// The buttons are wired once per card, and the handlers read the item at the time of the
    /// click, so they stay correct when the card is reused.
    /// </summary>
    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        Layout.StartButton.OnClick += () => OnStartClicked?.Invoke(_item);
        Layout.PreviewButton.OnClick += () => OnPreviewClicked?.Invoke(_item);
    }

    protected abstract void InternalSetData(T item);
}
