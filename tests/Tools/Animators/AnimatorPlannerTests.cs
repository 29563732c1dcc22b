/*
 * Checks how AnimatorPlanner derives controllers and clips from the names of animator states and
 * from the ways they are used. Plan feeds it the sources in Files and the needs in Table and
 * Events, requires that nothing stays undecided, and returns the planned files by path. The tests
 * compare parts of these as compact JSON, so the order of properties matters too. The last test
 * asks ControllerRules directly.
 */
using System.Collections.Generic;
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;
using WrenfoldTools.Animators;
using Xunit;

namespace Tests.Animators;

/// <summary>Tests the animation sources that are generated from the names and uses of animator states.</summary>
public sealed class AnimatorPlannerTests
{
    /// <summary>
    /// The rig Doll is "like" Legs, so motions missing from its words are looked up there. Both
    /// have a "Wave", and Doll's must win: the 9 seconds and the pose "Wrong" may not turn up in a
    /// result. Motions can build on others as well: Walk keeps the keys and the loop of Idle and
    /// changes its seconds.
    /// </summary>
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

    /// <summary>
    /// The base "ActorAnimations" brings the state Default and the parameter WalkSpeed into table
    /// T. The entries under "requiredByUse" ask for lengths, loops and events, which the planner
    /// weighs against the motion's own.
    /// </summary>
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
            "controllers": [],
            "states": [
              { "table": "T", "state": "Tent_Enter", "loops": true }, { "table": "T", "state": "Wave_2", "seconds": 0.5, "secondsRule": "exact" },
              { "table": "T", "state": "Long_Wave", "loops": false, "seconds": 3, "secondsRule": "codeContinues" }
            ],
            "events": [{ "table": "T", "state": "Wave_2", "event": "greet" }]
          }
        }
        """;

    /// <summary>
    /// Walk is a clip in a blend and not a state, so it is listed separately for its event to be
    /// planned.
    /// </summary>
    private const string Events = """
        { "soundTables": [{ "animators": ["T"], "clipsWithoutState": ["Walk"], "rows": [{ "clip": "Walk", "event": "step" }] }], "effectTables": [] }
        """;

    [Fact]
    public void AnimatorPlannerConnectsStatesByTheirNamesAndParameters()
    {
        // Tent_Enter leads to Tent_Idle by the "follows" patterns in cast.json, and the blend
        // comes from the rig Legs. Break_Wave is started from Default by chance, for Random
        // between 95 and 100 and while the actor hardly walks. The trigger Enter finds its state
        // by name, and its transition stands on the layer instead of on a state.
        var layer = Plan()["controllers/Toys/DollController.json"]["layers"]![0]!;
        var states = layer["states"]!;
        Assert.Equal("Tent_Idle", (string?)states["Tent_Enter"]!["next"]);
        Assert.Equal("WalkSpeed", (string?)states["Default"]!["blend"]);
        Assert.Equal("""[{"to":"Break_Wave","when":["Random > 95","Random < 100","WalkSpeed < 0.1"]}]""", states["Default"]!["go"]!.ToString(Formatting.None));
        Assert.Equal("""[{"to":"Tent_Enter","when":"Enter"}]""", layer["go"]!.ToString(Formatting.None));
    }

    /// <summary>
    /// Wave_2 must last exactly 0.5 seconds, half of Wave, so its beat moves from 0.4 to 0.2 and
    /// carries the event. Long_Wave fills 3 seconds with two rounds of 1.5: the key at 0.4 comes at
    /// 0.6 and again at 1.5 + 0.6 = 2.1, and the key where the rounds meet is written once.
    /// </summary>
    [Theory]
    // A state that leads to another one does not loop, even if a use asks for it.
    [InlineData("Tent_Enter", """{"seconds":1.0,"keys":[[0.0,"Stand"],[0.4,"Up"],[1.0,"Stand"]]}""")]
    // "Tent" counts more than "Idle", and inherits the rest of its motion.
    [InlineData("Tent_Idle", """{"seconds":2.0,"loops":true,"keys":[[0.0,"Lie"]]}""")]
    // An even number mirrors the poses, and the event is on the motion's beat.
    [InlineData("Wave_2", """{"seconds":0.5,"keys":[[0.0,"~Stand"],[0.2,"~Up"],[0.5,"~Stand"]],"events":[[0.2,"greet"]]}""")]
    // A posture replaces the lower body.
    [InlineData("Sitting_Wave", """{"seconds":1.0,"keys":[[0.0,"Sit+Stand"],[0.4,"Sit+Up"],[1.0,"Sit+Stand"]]}""")]
    // A clip that no state is named after can have events too.
    [InlineData("Walk", """{"seconds":0.8,"loops":true,"keys":[[0.0,"Stand"]],"events":[[0.16,"step"]]}""")]
    // A motion that is much too short is slowed down and repeated.
    [InlineData("Long_Wave", """{"seconds":3.0,"keys":[[0.0,"Stand"],[0.6,"Up"],[1.5,"Stand"],[2.1,"Up"],[3.0,"Stand"]]}""")]
    public void AnimatorPlannerGeneratesClipsFromTheNamesAndUsesOfStates(string clip, string source) =>
        Assert.Equal(source, Plan()["clips/Doll.json"][clip]!.ToString(Formatting.None));

    /// <summary>
    /// After the trigger's name, a rule lists state patterns in order of preference. Exit finds a
    /// state of that name, although Tent_Idle comes first in the list of states. There is no state
    /// Enter, so that trigger falls back to "*_Idle".
    /// </summary>
    [Theory]
    [InlineData("Exit", "Exit")]
    [InlineData("Enter", "Tent_Idle")]
    public void ControllerRulesPreferTheStateThatATriggerNames(string trigger, string state)
    {
        var rules = new ControllerRules(static _ => JObject.Parse("""{ "triggers": [["Exit", "Exit", "*_Idle"], ["Enter", "Enter", "*_Idle"]] }"""));
        Assert.Equal(state, rules.StateForTrigger(trigger, ["Tent_Idle", "Exit"]));
    }

    private static IReadOnlyDictionary<string, JObject> Plan()
    {
        var planner = new AnimatorPlanner(static file => Files.TryGetValue(file, out var text) ? JObject.Parse(text) : null);
        var plan = planner.Plan(AnimatorNeeds.Read(JObject.Parse(Table), JObject.Parse(Events)));
        // Checked after planning, so a test also fails if the planner had to leave a name or use
        // open.
        Assert.Empty(planner.Undecided);
        return plan;
    }
}
