/*
 * Gives known target models a type number from a table of names, and turns that number into a sort
 * key. The row in which a name stands is its type: row 0 holds scenery, stored as -1, and rows 1
 * to 17 hold the targets. The rows are split once, when the class is initialised, into a public
 * dictionary. PlaceOf looks a model up there and puts known targets first, by type, then models
 * that the table lacks, then scenery.
 */
namespace Workbench;

/// <summary>Sorts models of targets by what they are, so that like stands beside like in a list.</summary>
public static class TargetTypeManager
{
    /// <summary>
    /// Newer has to stay above the highest type, now 17, so that unknown models come after the
    /// known targets. None must differ from the real types, because PlaceOf tests for it to send
    /// scenery to the end.
    /// </summary>
    const int None = -1, Newer = 99;            // scenery; toys that this table doesn't know yet

    // Scenery and signs; then one line for each type, from 1 on.
    static readonly string[] names =
    [
        "airplane_anio | airplane | ammobox | animnode | car_road | car | carnew | cart_push | cart_skids | cement_ducts | " +
            "cmsdistancesign@30 | cmsdistancesign@50 | cmsdistancesign@70 | cmsdistancesign@90 | cmsdistancesign@110 | " +
            "cmsdistancesign@130 | concrete_support | concrete_supportnew | container_lift 1 | container_lift | container_wheel_1 | " +
            "container_wheel | container | Crosspuppet_01 | Crosspuppet_02@CriticalDamage | forklift | hang_target_backup | " +
            "iron_beam | mover2 | mover3 | obstacle_cardbord | obstacle_wooden_f | obstacle_wooden_f1 | obstacle_wooden_f2 | " +
            "obstacle_wooden_f3 | obstacle_wooden | obstacle1 | platform_rail3 | platform | pole_balance | pole_horizontal | " +
            "pole_horizontal2 | pole_horizontal3 | pole_rack | pole_rack2 | pole_rack3 | pole_rail3 | pole_rail3new | " +
            "pole_rectangle | pole_rectangle2 | pole_single | pole_snake | pole_swing | pole_t | pole_t2 | pole_triangle | " +
            "pole_windmill_L | pole_windmill | quadcopter | railbeam | railcar_endwise | railcar | railplatform | railpole_endwise | " +
            "railpole | railvan | railway_endwise | railway_endwise2 | railway_transverse | roadblock_1 | roadblock_c | roadblock | " +
            "shelf | stand_stop | stone | stoneroadblocks | Stoneroadblocks | table | target_dummy_base | target_stop_plank | " +
            "target_stop_plank2 | target_stop_rope | target_stop_rope1 | target_stop_rope2 | target_stop_small_pole1 | target_stop | " +
            "target_wellcover_rope1 | tower | trashcan | trashcan2 | truck | turntable | u_support | vehicle | well_cover | " +
            "Wireroll | wood_shelf | zhijia",
        "anim_Butterfly | anim_Butterfly_backup",
        "anim_spider2",
        "barrel",
        "bottle1 | bottle1_rope1 | bottle1_rope2 | bottle1_rope3 | bottle1_rope4 | bottle_rotate | hang_target",
        "dummy | dummy_rope | dummynew | quadcopter_dummy",
        "dummy_1 | dummy_2 | dummy_3 | dummy_4 | dummy_5 | dummy_6 | dummy_7 | dummy_8 | dummy_9 | dummy_10 | dummy_plank2",
        "dummy_plank | dummy_rail",
        "fruit_apple | fruit_carambola | fruit_dragon | fruit_pumpkin | fruit_watermelon",
        "Hangingtarget | Hangingtarget_broken | Hangingtarget_broken_S",
        "parachute | quadcopter_circle | quadcopter_circle_scale | stand_circle | stand_circle_broken | target_barrel | " +
            "target_barrel_double | target_barrel_rope | target_barrel_rope3 | target_circle | target_circle_mover3 | " +
            "target_circle_pivot_up | target_circle_rope | target_circle_rope1 | target_circle_rope2 | target_circle_rope3",
        "plate1_rope1 | plate_1 | plate_2 | plate_3",
        "pole_windmill_M | pole_windmill_S | target_small | target_small_pole1 | target_small_rope1 | target_wheel",
        "target_dummy | target_dummy_backup | target_dummy_body | target_dummy_head",
        "Vase | Vase_1 | Vase_2",
        "Robot@1",
        "RollDroid | RollDroid_fly",
        "balloon_red",
    ];

    /// <summary>
    /// The index of a string in names becomes the type, so a row put in the middle renumbers those
    /// after it: "barrel" in row 3 gives 3, "table" in row 0 gives -1. The separator includes its
    /// two spaces, which keeps a name such as "container_lift 1" whole. Case counts, and a name
    /// listed twice makes the constructor throw. This field must stay below names, since static
    /// fields are initialised in the order of the text.
    /// </summary>
    public static readonly Dictionary<string, int> targetType = new(names.SelectMany(static (all, type) =>
        all.Split(" | ").Select(name => KeyValuePair.Create(name, type == 0 ? None : type))));

    /// <summary>Where a model stands in a list: scenery is last.</summary>
    public static int PlaceOf(string model) => targetType.GetValueOrDefault(model, Newer) is var type and not None ? type : int.MaxValue;
}
