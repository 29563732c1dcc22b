/*
 * Pairs document types with the run-time objects built from them and the actions that fill those
 * objects. InitializeCurriculumObjects walks the full table row by row, creates and registers the
 * objects, and only then runs the fills in the same order, so the order of the Add calls decides
 * which objects are already filled when a later fill runs. The data source rows form a table of
 * their own, which is merged into the full one and which InitializeAdditionalObjects also uses
 * alone.
 */
using System;
using System.Collections.Generic;
using Client.Classroom.Curriculum;
using Client.CurriculumObjects;
using Client.Localisation;
using Client.TeacherPlatform.Levels;
using Velmont.Curriculum.Data.Documents;
using Velmont.Curriculum.Data.Documents.Library;
using Velmont.Curriculum.Data.Objects;

namespace Client.TeacherPlatform;

public static partial class CollectionManager
{
    /// <summary>Returns a constructor for each document type that has a run-time object, in initialisation order: courses depend on activities.</summary>
    public static OrderedDictionary<Type, ICurriculumObjectConstructor> GetAllCurriculumObjectConstructors()
    {
        OrderedDictionary<Type, ICurriculumObjectConstructor> all = [];
        // The culture is read when the fill runs, not when the table is built. RefillWord makes
        // the same call after a change of culture, as RefillStructure does for structures, so keep
        // them in step.
        Add<CurriculumWord, CurriculumWordDocument>(all, static (word, document) => word.Initialize(document, LocalisationManager.TeachingCulture));
        Add<CurriculumGrapheme, GraphemeDocument>(all, static (grapheme, document) => grapheme.Initialize(document));
        Add<CurriculumQuestion, QuestionDocument>(all, static (question, document) => question.Initialize(document));
        Add<CurriculumStructure, StructureDocument>(all, static (structure, document) => structure.Initialize(document, LocalisationManager.TeachingCulture));
        Add<CurriculumClozeStructure, ClozeStructureDocument>(all, static (structure, document) => structure.Initialize(document));
        Add<ProgressionLevelData, ProgressionLevelDataDocument>(all, static (level, document) => level.Initialize(document));
        Add<CurriculumPhonic, PhonicDocument>(all, static (phonic, document) => phonic.Initialize(document));
        Add<CurriculumSentence, SentenceDocument>(all, static (sentence, document) => sentence.Initialize(document));
        Add<CurriculumLesson, LessonDocument>(all, static (lesson, document) => lesson.Initialize(document));
        Add<CurriculumPhoneme, PhonemeDocument>(all, static (phoneme, document) => phoneme.Initialize(document));
        Add<ClassroomActivity, ActivityDocument>(all, static (activity, document) => activity.Initialize(document));
        // Must stay below the activity row: copying a ClassroomActivity takes its values as they
        // are at that moment, so a copy made before the fill would lack its description and
        // instructions.
        Add<CurriculumCourse, CourseDocument>(all, static (course, document) => course.Initialize(document));
        Add<CurriculumIcon, IconDocument>(all, static (icon, document) => icon.Initialize(document));
        Add<CurriculumLibraryData, LibraryDocument>(all, static (library, document) => library.Initialize(document));
        // Add throws on a key that is already present, so a document type can have a row in only
        // one of the two tables.
        foreach (var (type, constructor) in GetDataSourceConstructors())
            all.Add(type, constructor);
        Add<CurriculumExclusionList, ExclusionListDocument>(all, static (list, document) => list.Initialize(document));
        return all;
    }

    /// <summary>
    /// InitializeAdditionalObjects skips documents whose type has no row here, and runs the fills
    /// in the order of the documents, not of these rows.
    /// </summary>
    public static OrderedDictionary<Type, ICurriculumObjectConstructor> GetDataSourceConstructors()
    {
        OrderedDictionary<Type, ICurriculumObjectConstructor> sources = [];
        Add<CurriculumWordList, WordListDataSourceDocument>(sources, static (list, document) => list.Initialize(document));
        Add<CurriculumNurseryRhyme, NurseryRhymeDataSourceDocument>(sources, static (rhyme, document) => rhyme.Initialize(document));
        Add<CurriculumSong, SongsActivityDataSourceDocument>(sources, static (song, document) => song.Initialize(document));
        Add<CurriculumTopicStorybook, TopicStorybookActivityDataDocument>(sources, static (book, document) => book.Initialize(document));
        Add<CurriculumLanguageCheck, LanguageCheckActivityDataDocument>(sources, static (check, document) => check.Initialize(document));
        Add<CurriculumTopic, TopicDataSourceDocument>(sources, static (topic, document) => topic.Initialize(document));
        Add<CurriculumPhonicsWordList, PhonicsWordListDataSourceDocument>(sources, static (list, document) => list.Initialize(document));
        Add<CurriculumStorybook2, Storybook2DataSourceDocument>(sources, static (book, document) => book.Initialize(document));
        Add<CurriculumLetsCount, LetsCountDataSourceDocument>(sources, static (count, document) => count.Initialize(document));
        // Keys are document types, so a second row that creates CurriculumStorybook2 is no
        // duplicate.
        Add<CurriculumStorybook2, StorybookSubLevelDataSourceDocument>(sources, static (book, document) => book.Initialize(document));
        return sources;
    }

    /// <summary>
    /// Lookups use a document's exact run-time type, so a class derived from TDocument needs its
    /// own row; without one, no object is created for it.
    /// </summary>
    private static void Add<TObject, TDocument>(OrderedDictionary<Type, ICurriculumObjectConstructor> rows, Action<TObject, TDocument> fill)
        where TObject : CurriculumObject, new()
        where TDocument : ICurriculumDocument => rows.Add(typeof(TDocument), new CurriculumObjectConstructor<TObject, TDocument>(fill));
}
