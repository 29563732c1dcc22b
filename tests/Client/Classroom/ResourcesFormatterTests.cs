/*
 * Checks how placeholders beginning with "@" in an activity's materials are filled from the lines
 * of the lesson's materials.
 */
using System;
using Client.Classroom.Curriculum;
using Client.TeacherPlatform;
using Client.TeacherPlatform.Utility;
using Tests.Support;
using Xunit;

namespace Tests.Classroom;

public sealed class ResourcesFormatterTests : FlowTestBase
{
    /// <summary>
    /// A placeholder takes the line of its own kind, while "Big Flashcards" without "@" stays as it
    /// is. With nothing to fill in, an empty entry remains, hence the leading "|".
    /// </summary>
    [Theory]
    [InlineData("A bag, @Flashcards", "Vocab Flashcards: cow", "A bag|Vocab Flashcards: cow")]
    [InlineData("@PhonicsCards,Big Flashcards", "Phonemes: b\nVocab Flashcards: cow", "Phonemes: b|Big Flashcards")]
    [InlineData("@FlashCards,A bag", "", "|A bag")]
    public void ResourcesFormatterReplacesAPlaceholderWithTheLessonsCards(string activityMaterials, string lessonMaterials, string expected)
    {
        var lesson = new ClassroomLesson(new CurriculumLesson { ID = Guid.NewGuid().ToString(), Materials = lessonMaterials }, null, null);
        var activity = new ClassroomActivity { Materials = [.. activityMaterials.Split(',')] };
        Assert.Equal(expected, ResourcesFormatter.GetActivityResourcesForLevel(lesson, activity, "|"));
    }
}
