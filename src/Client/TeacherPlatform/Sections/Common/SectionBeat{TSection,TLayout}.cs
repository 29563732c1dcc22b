namespace Client.TeacherPlatform.Sections.Common;

/// <summary>A part of a section's logic in a class of its own, which is notified when the section has loaded.</summary>
public abstract class SectionBeat<TSection, TLayout> where TSection : Section<TLayout>
{
    protected SectionBeat(TSection section)
    {
        Section = section;
        section.Loading.Deleted += _ =>
        {
            if (!section.IsDeleted)
                PostLoad();
        };
    }

    public TSection Section { get; }

    protected virtual void PostLoad()
    {
    }
}
