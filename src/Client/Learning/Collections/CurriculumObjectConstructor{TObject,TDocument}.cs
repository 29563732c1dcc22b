/*
 * Creates and registers an unfilled object at once, and leaves the filling to the initialiser that
 * it returns.
 */
using System;
using Velmont.Curriculum.Data.Documents;
using Velmont.Curriculum.Data.Objects;

namespace Client.TeacherPlatform;

/// <inheritdoc cref="ICurriculumObjectConstructor"/>
public sealed class CurriculumObjectConstructor<TObject, TDocument>(Action<TObject, TDocument> initializerAction) : ICurriculumObjectConstructor
    where TObject : CurriculumObject, new()
    where TDocument : ICurriculumDocument
{
    public IDelayedInitializer Create(ICurriculumDocument document, DocumentLinkCollection curriculumObjects)
    {
        var curriculumObject = new TObject { ID = document.ID, Name = document.Name, Tags = document.Tags };
        // Registered before it is filled, so fills that run later can already find it.
        curriculumObjects.Register(curriculumObject);
        // The cast relies on callers choosing the constructor by the document's type.
        return new DelayedInitializer<TObject, TDocument>(curriculumObject, (TDocument)document, initializerAction);
    }
}
