using System.Collections.Generic;
using Client.Layouts.Screens.TeacherPlatform.Library.ActivitySection;
using Client.TeacherPlatform.Sections.Common;
using GameEngine;
using Tech.Engine;
using Tech.Engine.Utility;
using Keys = Client.Assets.Screens.TeacherPlatform.Library;

namespace Client.TeacherPlatform.Sections.Library;

/// <summary>A block of the library page: the title of a category and the grid of its entries.</summary>
public sealed class LibrarySectionPhysical(Scope scope, SceneObject targetParent) : BoundPhysical<ActivitySectionLayout>(scope), IPoolable
{
    public override object PrefabKey => Keys.ActivitySection;

    /// <summary>The entries, in the order of the grid.</summary>
    public List<Physical> Entries { get; private set; } = null!;

    public void SetTitle(string title) => Layout.SectionTitle.Text = title;

    /// <summary>Moves the title out of the scrolling area into the page's header, so that it stays visible.</summary>
    public void PinTitle(SceneObject header)
    {
        var title = Layout.SectionTitle.SceneObject;
        title.Transform.SetParent(header.Transform, keepWorld: false);
        title.Get<UiRect>()!.FillToParent();
    }

    /// <summary>Adds an entry at the end of the grid. It is deleted together with the block.</summary>
    public void Add(Physical entry)
    {
        entry.SetParentAndReset(Layout.IconGroupSceneObject);
        entry.Transform.MoveToLast();
        // An entry from a pool may already be a dependant of this block.
        if (!GetDependants().Contains(entry))
            SetDependant(entry);
        Entries.Add(entry);
    }

    /// <summary>Deletes all entries. Not used at present.</summary>
    public void ClearSection()
    {
        Entries.ForEach(static entry => entry.Delete());
        Entries.Clear();
    }

    public void ReleasedFromPool()
    {
    }

    public void ReturnedToPool()
    {
    }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        Entries = [];
        SetParentAndReset(targetParent);
    }
}
