using GameEngine;

namespace Client.TeacherPlatform.Sections.Common;

/// <summary>A section whose panel is bound to the layout class <typeparamref name="T"/>.</summary>
public abstract class Section<T>(SceneObject sectionSceneObject) : TeacherPlatformSection(sectionSceneObject)
{
    private SectionPhysical<T> _sectionPhysical = null!;

    /// <summary>The bound layout, which exists once the section has created its physicals.</summary>
    public T Layout => _sectionPhysical.Layout;

    protected override void CreatePhysicals() => _sectionPhysical = new SectionPhysical<T>(SectionSceneObject, this);
}
