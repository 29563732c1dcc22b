/*
 * Walks the whole curriculum library, with subcategories at any depth, and checks that it holds
 * more than 100 activities and that each reports itself as valid.
 */
using System.Collections.Generic;
using System.Linq;
using Client.TeacherPlatform;
using Xunit;

namespace Tests.Classroom;

public sealed class ClassroomLibraryTests : ClassroomTestBase
{
    public ClassroomLibraryTests() => EnterAsGuest();

    [Fact]
    public void EveryLibraryActivityIsValid()
    {
        var activities = CollectionManager.CurriculumObjects.OfType<CurriculumLibraryData>().Single().Categories.SelectMany(ActivitiesOf).ToList();
        // Without this floor, an empty library would pass the next check.
        Assert.True(activities.Count > 100);
        Assert.DoesNotContain(activities, static activity => !activity.IsValid());

        static IEnumerable<ClassroomActivity> ActivitiesOf(CurriculumLibraryCategory category) =>
            category.Activities.Concat(category.SubCategories.SelectMany(ActivitiesOf));
    }
}
