using System.Numerics;
using brosk;
using Xunit;

namespace Unit;

/// <summary>Tables for people who open them as a sheet.</summary>
public sealed class SheetTests
{
    [Fact]
    public void ARowReadsBackAsItWasWritten()
    {
        var row = new RoomBuid { id = 7, complexName = "a", monsterIDs = [1, 2], modelNames = ["cup", "", "jug"], modelPos = [new(1.5f, 2, 3), new(-4, 5, 6)] };
        string text = CSVHelper.GetCSVContent([row]);
        Assert.EndsWith("\n7,0,a,0,1|2,cup|jug,|1.50&2.00&3.00|-4.00&5.00&6.00,,,\n", text);
        var back = CSVHelper.GetTableData<RoomBuid>(text.Replace("\n", "\r\n"))[7];
        Assert.Equal(("a", 7), (back.complexName, CSVHelper.GetDataCount(text)));
        Assert.Equal([1, 2], back.monsterIDs);
        Assert.Equal(["cup", "jug"], back.modelNames);
        Assert.Equal([new Vector3(1.5f, 2, 3), new Vector3(-4, 5, 6)], back.modelPos!);
    }

    [Theory]
    [InlineData("id,roomID", 0)]                            // no rows, not even their meaning
    [InlineData("id,roomID\nid,room", 0)]
    [InlineData("id,roomID\nid,room\n1,x\n2,5\n2,6\n3\n4,8", 2)]       // no number, a number twice, a cell too few
    public void WhatMakesNoSenseIsLeftOut(string text, int rows) => Assert.Equal(rows, CSVHelper.GetTableData<RoomBuid>(text).Count);
}
