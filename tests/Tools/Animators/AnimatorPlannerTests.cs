using System.Collections.Generic;
using System.Linq;
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;
using WrenfoldTools.Animators;
using Xunit;

namespace Tests.Animators;

/// <summary>Tests the animation sources that are generated from the names and uses of animator states.</summary>
public sealed class AnimatorPlannerTests
{
    private static readonly Dictionary<string, string> Files = new()
    {
        ["cast.json"] = """
            {
              "postures": { "sitting": "Sit" }, "follows": [["*_Enter", "*_Idle", "*"]],
              "rigs": { "Doll": ["Toys/"] }
            }
            """,
        ["rigs/Doll.json"] = """{ "like": "Legs" }""",
        ["rigs/Legs.json"] = """{ "states": { "Default": { "blend": "WalkSpeed", "clips": [[0, "Idle"], [1, "Walk"]] } } }""",
        ["words/Doll.json"] = """{ "Wave": { "seconds": 1, "beats": [0.4], "keys": [[0, "Stand"], [0.4, "Up"], [1, "Stand"]] } }""",
        ["words/Legs.json"] = """
            {
              "Wave": { "seconds": 9, "keys": [[0, "Wrong"]] }, "Idle": { "seconds": 2, "loops": true, "keys": [[0, "Stand"]] },
              "Walk": { "like": "Idle", "seconds": 0.8 }, "Tent": { "like": "Idle", "keys": [[0, "Lie"]] }, "Tent Enter": { "like": "Wave" }
            }
            """,
    };

    private const string Table = """
        {
          "actorAnimations": { "states": [{ "name": "Default" }], "parameters": [{ "name": "WalkSpeed", "kind": "float" }] },
          "tables": [{
            "type": "T", "namespace": "Client.Animations.Toys.DollController", "controller": "DollController", "base": "ActorAnimations", "layers": [],
            "parameters": [{ "name": "Random", "kind": "int" }, { "name": "Enter", "kind": "trigger" }],
            "states": [{ "name": "Tent_Enter" }, { "name": "Tent_Idle" }, { "name": "Wave_2" }, { "name": "Sitting_Wave" }, { "name": "Long_Wave" },
              { "name": "Break_Wave" }]
          }],
          "requiredByUse": {
            "states": [
              { "table": "T", "state": "Tent_Enter", "loops": true }, { "table": "T", "state": "Wave_2", "seconds": 0.5, "secondsRule": "exact" },
              { "table": "T", "state": "Long_Wave", "loops": false, "seconds": 3, "secondsRule": "given" }
            ],
            "events": [{ "table": "T", "state": "Wave_2", "event": "greet" }]
          }
        }
        """;

    private const string Events = """
        { "soundTables": [{ "animators": ["T"], "clipsWithoutState": ["Walk"], "rows": [{ "clip": "Walk", "event": "step" }] }], "effectTables": [] }
        """;

    [Fact]
    public void AnimatorPlannerConnectsStatesByTheirNamesAndParameters()
    {
        var layer = Plan()["controllers/Toys/DollController.json"]["layers"]![0]!;
        var states = layer["states"]!;
        Assert.Equal("Tent_Idle", (string?)states["Tent_Enter"]!["next"]);
        Assert.Equal("WalkSpeed", (string?)states["Default"]!["blend"]);
        Assert.Equal("""[{"to":"Break_Wave","when":["Random > 95","Random < 100","WalkSpeed < 0.1"]}]""", states["Default"]!["go"]!.ToString(Formatting.None));
        Assert.Equal("""[{"to":"Tent_Enter","when":"Enter"}]""", layer["go"]!.ToString(Formatting.None));
    }

    [Fact]
    public void AnimatorPlannerGeneratesClipsFromTheNamesAndUsesOfStates()
    {
        var clips = Plan()["clips/Doll.json"].Properties().ToDictionary(static clip => clip.Name, static clip => clip.Value.ToString(Formatting.None));
        Assert.Equal("""{"seconds":1.0,"keys":[[0.0,"Stand"],[0.4,"Up"],[1.0,"Stand"]]}""", clips["Tent_Enter"]);
        Assert.Equal("""{"seconds":2.0,"loops":true,"keys":[[0.0,"Lie"]]}""", clips["Tent_Idle"]);
        Assert.Equal("""{"seconds":0.5,"keys":[[0.0,"~Stand"],[0.2,"~Up"],[0.5,"~Stand"]],"events":[[0.2,"greet"]]}""", clips["Wave_2"]);
        Assert.Equal("""{"seconds":1.0,"keys":[[0.0,"Sit+Stand"],[0.4,"Sit+Up"],[1.0,"Sit+Stand"]]}""", clips["Sitting_Wave"]);
        Assert.Equal("""{"seconds":0.8,"loops":true,"keys":[[0.0,"Stand"]],"events":[[0.16,"step"]]}""", clips["Walk"]);
        Assert.Equal(5, JObject.Parse(clips["Long_Wave"])["keys"]!.Count());
    }

    private static IReadOnlyDictionary<string, JObject> Plan()
    {
        var planner = new AnimatorPlanner(static file => Files.TryGetValue(file, out var text) ? JObject.Parse(text) : null);
        var plan = planner.Plan(AnimatorNeeds.Read(JObject.Parse(Table), JObject.Parse(Events)));
        Assert.Empty(planner.Undecided);
        return plan;
    }
}
