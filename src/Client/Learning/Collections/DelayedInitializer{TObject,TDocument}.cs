using System;
using Tech.General;
using Velmont.Curriculum.Data.Documents;
using Velmont.Curriculum.Data.Objects;

namespace Client.TeacherPlatform;

/// <inheritdoc/>
public sealed class DelayedInitializer<TObject, TDocument>(TObject curriculumObject, TDocument doc, Action<TObject, TDocument> initializerAction)
    : IDelayedInitializer
    where TObject : CurriculumObject
    where TDocument : ICurriculumDocument
{
    /// <summary>Fills the object from its document. If that fails, the object keeps the values that it has so far, and other objects are unaffected.</summary>
    public void Initialize()
    {
        try
        {
            initializerAction(curriculumObject, doc);
        }
        catch (Exception e)
        {
            Log.Error($"{typeof(TDocument).Name} {doc.Name} ({doc.ID}) can't be used: {e}");
        }
    }
}
