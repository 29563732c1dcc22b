/*
 * Pins the JSON text that RecordJson writes for backend records, and how tolerant it is when
 * reading. One theory takes pairs of a record and its exact text from a shared table, writes the
 * record, reads the text back and writes it again. The other tests read hand-written JSON to fix
 * the rules for name casing, unknown members, defaults, an ignored role and malformed input.
 * Because whole strings are compared, the order of members matters as much as their names.
 */
using System;
using System.Collections.Generic;
using Newtonsoft.Json;
using Tech.Pellora;
using Tests.Support;
using Velmont.Wrenfold.API.Models.Shared;
using Velmont.Wrenfold.Classroom.API.Models.Shared;
using Velmont.Wrenfold.Shared.Account;
using Velmont.Wrenfold.Shared.Classroom;
using Velmont.Wrenfold.Shared.Course;
using Velmont.Wrenfold.Shared.Learning;
using Velmont.Wrenfold.Shared.World;
using Velmont.Wrenfold.World.API.Models.Shared;
using Xunit;

namespace Tests.Accounts;

/// <summary>Tests of the JSON of backend records. The backend relies on exactly these names and formats.</summary>
public sealed class RecordJsonTests : FlowTestBase
{
    /// <summary>
    /// Given partly in upper case on purpose: the expected text is lower case, so the table also
    /// fixes the casing of written ids.
    /// </summary>
    private static readonly Guid Id = new("0A8D6C1E-0000-4000-8000-00000000000f");

    /// <summary>
    /// Includes the JSON quotes, so that the raw strings below can insert it as a complete value.
    /// </summary>
    private const string IdText = "\"0a8d6c1e-0000-4000-8000-00000000000f\"";

    /// <summary>
    /// Each row holds a format that is easy to break. Combined age groups are one number (1 | 2
    /// gives 3), but lists of enum values stay arrays. A UTC time ends in Z and one of unspecified
    /// kind does not; half a second is ".5" in a date but ".5000000" in a duration. Null members
    /// are written, not skipped, and flag text that looks like a date must come back as the same
    /// text.
    /// </summary>
    public static TheoryData<object, string> Records => new()
    {
        { new InGameFlag { Key = InGameFlags.Coins, Value = 12 }, """{"Key":1,"Value":12}""" },
        { new StoryThread { StoryPointId = Id, State = StoryState.Finished },
            $$"""{"StoryThreadId":"00000000-0000-0000-0000-000000000000","StoryPointId":{{IdText}},"State":2}""" },
        { new TrackedElement(LearningCategory.ListenUnderstandWord, "cat", 0, new DateTime(2026, 9, 1, 8, 0, 0, 500, DateTimeKind.Utc), [true], true),
            """{"Category":1,"Key":"cat","EmbedPoints":0,"LastMaintained":"2026-09-01T08:00:00.5Z","LearningJourney":true,"Results":[true]}""" },
        { new TrackedElement { LastMaintained = new DateTime(2026, 9, 1) },
            """{"Category":0,"Key":null,"EmbedPoints":0,"LastMaintained":"2026-09-01T00:00:00","LearningJourney":false,"Results":null}""" },
        { new Class { Id = Id, Name = "Owls", AgeGroup = AgeGroup.AgeGroup1 | AgeGroup.AgeGroup2, ClassDays = [DayOfWeek.Monday, DayOfWeek.Friday] },
            $$"""{"Id":{{IdText}},"Name":"Owls","AgeGroup":3,"Duration":0,"ClassDays":[1,5],"CourseId":null,"NextScheduledLesson":null}""" },
        { new ActivityInfo { Duration = new TimeSpan(1, 2, 3, 4, 500), Tags = [ActivityTag.Offscreen] },
            """{"AgeGroups":null,"Tags":[1],"Name":null,"Duration":"1.02:03:04.5000000"}""" },
        { new WorldUser { Flags = new Dictionary<string, string?> { ["Levels"] = null, ["BrandingName"] = "2026-09-01T00:00:00Z" } },
            """
            {"Id":"00000000-0000-0000-0000-000000000000","UserName":null,"FullName":null,"EnglishName":null,"Avatar":null,"FeatureLevel":0,
            "LearningJourney":null,"RequiresSurvey":false,"Flags":{"Levels":null,"BrandingName":"2026-09-01T00:00:00Z"}}
            """.ReplaceLineEndings("") },
        {
            new StudentAccount(Id, "Bo", null, "bo1", "sesame") { Avatar = null },
            $$"""{"UserName":"bo1","PassKey":"sesame","Id":{{IdText}},"Name":"Bo","EnglishName":null,"Avatar":null}"""
        },
        { new Note(Id, "hello", new DateTime(2026, 9, 1, 0, 0, 0, DateTimeKind.Utc), true),
            $$"""{"Id":{{IdText}},"Content":"hello","IsPrivate":true,"CreatedAt":"2026-09-01T00:00:00Z"}""" },
        { new LearningJourney { ActivityDataSources = [], Completed = true },
            """{"InstanceIds":null,"ActivityDataSources":[],"CreatedAt":"0001-01-01T00:00:00","Completed":true}""" },
        { new StickerbookEntry { Key = "cat", PositionX = 12.5f, PositionY = -3 },
            """{"Key":"cat","Progression":0,"Page":0,"PositionX":12.5,"PositionY":-3.0,"PanelOrder":0}""" },
    };

    /// <summary>
    /// Comparing text twice avoids the need for equality on the records: a member that is written
    /// but not read back would show its default in the second text. Read is generic and the record
    /// type is known only at run time, hence the reflection. GetMethod searches by name alone, so a
    /// second public overload of Read would make it throw.
    /// </summary>
    [Theory]
    [MemberData(nameof(Records))]
    public void RecordJsonReadsBackWhatItWrites(object record, string json)
    {
        Assert.Equal(json, RecordJson.Write(record));
        var read = typeof(RecordJson).GetMethod(nameof(RecordJson.Read))!.MakeGenericMethod(record.GetType()).Invoke(null, [json]);
        Assert.Equal(json, RecordJson.Write(read));
    }

    [Fact]
    public void RecordJsonIgnoresTheCaseOfNamesAndAcceptsUnknownMembersAndValues()
    {
        // The number 77 must survive as an enum value instead of failing, and the unknown
        // "Surprise" is skipped together with its nested content.
        var teacher = RecordJson.Read<ClassroomUser>(
            """{"ROLE":5,"name":"Tessa","featurelevel":77,"Surprise":[{}],"SCHOOLID":"0A8D6C1E-0000-4000-8000-00000000000F"}""")!;
        Assert.Equal(RoleType.Teacher, teacher.Role);
        Assert.Equal("Tessa", teacher.Name);
        Assert.Equal((ClassroomFeatureLevel)77, teacher.FeatureLevel);
        Assert.Equal(Id, teacher.SchoolId);
    }

    /// <summary>
    /// An absent member must keep the true that the record sets itself, not fall to the false of a
    /// bool.
    /// </summary>
    [Fact]
    public void RecordJsonKeepsTheDefaultsOfMissingMembers() => Assert.True(RecordJson.Read<HistoricalLessonComplex>("{}")!.CompleteLearningJourney);

    [Fact]
    public void RecordOfAUserIgnoresTheRoleFromTheBackend() => Assert.Equal(RoleType.None, RecordJson.Read<ApplicationUser>("""{"Role":3}""")!.Role);

    /// <summary>
    /// Covers empty text, an object that is cut off, a second object after the first, and HTML in
    /// place of JSON. Empty text must throw too, whereas JsonConvert.DeserializeObject would return
    /// null for it. ThrowsAny also accepts exceptions derived from JsonException.
    /// </summary>
    [Theory]
    [InlineData("")]
    [InlineData("""{"Key":1""")]
    [InlineData("""{"Key":1}{"Key":2}""")]
    [InlineData("<html>")]
    public void RecordJsonRejectsMalformedText(string json) => Assert.ThrowsAny<JsonException>(() => RecordJson.Read<InGameFlag>(json));
}
