using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using Client.Localisation;
using Client.TeacherPlatform;
using Client.TeacherPlatform.Lessons;
using GameEngine;
using Tech.Localisation;
using Velmont.Curriculum.Data.Serialization;
using Velmont.Wrenfold.Classroom.API.Models.Shared;
using WrenfoldTools.Content;
using WrenfoldTools.Lessons;

namespace WrenfoldTools.Bench;

/// <summary>The curriculum as both editions load it, and the schedule of a class.</summary>
public sealed class CurriculumBenchmark : Benchmark
{
    public override string Area => "curriculum";

    public override IEnumerable<Figure> Measure()
    {
        var build = LessonsCommand.Options();
        if (!ContentBuild.Run(build).IsGood)
            throw new InvalidDataException("The curriculum can't be built: ./tool content says why.");
        using var host = new EngineHost(new EngineOptions { Packs = [build.PackFile] });
        LocalisationManager.SetTeachingCulture(TeachingCulture.EnglishUk, refresh: false, setByUser: false, setDevicePrefs: false);

        // As the program does beside its first screens.
        DocumentSerializer.WarmUp();
        var before = Memory();
        var first = Stopwatches.Milliseconds(() => Load(Collection.Classroom));
        var memory = (Memory() - before) / 1024.0 / 1024;
        yield return new Figure($"{Count(Collection.Classroom)} collections of the classroom, first time", first, 120, "ms");
        yield return new Figure("The same after a restart", Stopwatches.MedianMilliseconds(static () => Load(Collection.Classroom), calls: 9, warmUp: 3), 60, "ms");
        yield return new Figure("Memory of all that", memory, 20, "MB");

        var course = CollectionManager.CourseCollection.First();
        var scheduler = new LessonScheduler();
        var meeting = new Class();
        yield return new Figure($"A schedule of {course.GetAllLessons().Count} lessons, and the next one", Stopwatches.MedianMilliseconds(() =>
        {
            scheduler.BuildSchedule(meeting, course);
            _ = scheduler.NextLesson;
        }), 2, "ms");
        yield return new Figure(
            $"{Count(Collection.GameWorld)} collections of the world", Stopwatches.MedianMilliseconds(static () => Load(Collection.GameWorld), calls: 9, warmUp: 3), 60, "ms");
        CollectionManager.Unload();
    }

    private static int Count(Collection collections) => CollectionManager.CurriculaJsonMap.Keys.Count(key => collections.HasFlag(key));

    private static long Memory() => GC.GetTotalMemory(forceFullCollection: true);

    private static void Load(Collection collections)
    {
        CollectionManager.Unload();
        CollectionManager.InitializeNonAsync(collections);
    }
}
